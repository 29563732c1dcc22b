// Stylised water: broad soft waves from two scrolling noise samples, or expanding rings.
uniform vec4 _Color = vec4(0.36, 0.78, 0.96, 0.9);
uniform vec4 _DeepColor = vec4(0.20, 0.60, 0.90, 0.95);
uniform vec4 _FoamColor = vec4(1, 1, 1, 0.9);
uniform float _WaveSpeed = 0.06;
uniform float _WaveSize = 0.35;
uniform float _CloudsInfluence = 1;
uniform sampler2D _MainTex;
uniform sampler2D _PerlinNoise;

#ifdef VERTEX
void vertex()
{
    vec3 offset = vec3(0);
#ifdef WAVES
    offset.y = sin(eye.w * 1.3 + position.x * 2.0 + position.z) * 0.03;
#endif
    transformVertex(offset);
}
#else
float waves(vec2 spot)
{
    float time = eye.w * _WaveSpeed;
    float first = texture(_PerlinNoise, spot * _WaveSize * 0.31 + vec2(time, time * 0.6)).r;
    float second = texture(_PerlinNoise, spot * _WaveSize * 0.47 - vec2(time * 0.7, time)).r;
    return first + second;
}

vec4 fragment()
{
    vec2 spot = worldPosition.xz;
#ifdef UPRIGHT
    spot = texCoord * 4.0;
#endif
    float wave = waves(spot);
    vec4 water = mix(_DeepColor, _Color, smoothstep(0.7, 1.3, wave));
    float glint = smoothstep(0.035, 0.0, abs(wave - 1.08));
#ifdef RINGS
    float from = distance(texCoord, vec2(0.5)) * 2.0;
    float ring = sin((from - eye.w * 0.35) * 18.0) * 0.5 + 0.5;
    float strength = smoothstep(0.75, 1.0, ring) * (1.0 - smoothstep(0.6, 1.0, from));
    return vec4(_FoamColor.rgb, 1) * (strength * _FoamColor.a * color.a);
#else
    vec3 shaded = mix(water.rgb, _FoamColor.rgb, glint * 0.45) * texture(_MainTex, texCoord).rgb;
#ifdef PIXEL_CLOUDS
    shaded *= 1.0 - sampleCloudCover() * _CloudsInfluence;
#else
    shaded *= 1.0 - cloudCover * _CloudsInfluence;
#endif
    return vec4(withFog(shaded, 1.0), 1) * (water.a * color.a);
#endif
}
#endif
