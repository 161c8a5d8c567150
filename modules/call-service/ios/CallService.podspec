Pod::Spec.new do |s|
  s.name = 'CallService'
  s.version = '1.0.0'
  s.summary = 'What video calls ask of the phone'
  s.author = 'TavoraCommunities'
  s.homepage = 'https://tavora.example'
  s.platforms = { :ios => '16.4' }
  s.source = { :git => '' }
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files = '**/*.swift'
end
