// Stylised water: broad soft waves from two scrolling noise samples, or expanding rings.
uniform vec4 _Color = vec4(0.36, 0.78, 0.96, 0.9);
uniform vec4 _DeepColor = vec4(0.20, 0.60, 0.90, 0.95);
uniform vec4 _FoamColor = vec4(1, 1, 1, 0.9);
uniform float _WaveSpeed = 0.06;
uniform float _WaveSize = 0.35;
uniform float _CloudsInfluence = 1;
uniform sampler2D _MainTex;
uniform sampler2D _PerlinNoise;

#ifdef WAVES
const float SwellHeight = 0.03;                    // metres
const float SwellSpeed = 1.3;                      // radians per second
const vec2 SwellFrequency = vec2(2.0, 1.0);        // radians per metre along x and z
#endif
const float UprightHeight = 4.0;                   // metres that the whole texture covers on an upright surface
const vec2 NoiseScales = vec2(0.31, 0.47);         // texture lengths per metre of the two noise samples, for a wave size of 1
const vec2 NoiseDrift = vec2(1.0, 0.6);            // the movement of the first sample, for a wave speed of 1
const vec2 SecondNoiseDrift = vec2(-0.7, -1.0);    // that of the second one
const vec2 ShallowRange = vec2(0.7, 1.3);          // wave heights between which the colour changes from deep to shallow
const float GlintHeight = 1.08;                    // the wave height at which the water glints
const float GlintWidth = 0.035;                    // the difference from it at which the glint ends
const float GlintStrength = 0.45;
const float RingSpeed = 0.35;                      // radii per second
const float RingFrequency = 18.0;                  // radians per radius
const float RingThreshold = 0.75;                  // the height from which a ripple is a visible ring
const float RingFadeStart = 0.6;                   // the distance from the middle, in radii, at which the rings begin to fade

#ifdef VERTEX
void vertex()
{
    vec3 offset = vec3(0);
#ifdef WAVES
    offset.y = sin(eye.w * SwellSpeed + dot(position.xz, SwellFrequency)) * SwellHeight;
#endif
    transformVertex(offset);
}
#else
float waves(vec2 spot)
{
    float time = eye.w * _WaveSpeed;
    float first = texture(_PerlinNoise, spot * _WaveSize * NoiseScales.x + time * NoiseDrift).r;
    float second = texture(_PerlinNoise, spot * _WaveSize * NoiseScales.y + time * SecondNoiseDrift).r;
    return first + second;
}

vec4 fragment()
{
    vec2 spot = worldPosition.xz;
#ifdef UPRIGHT
    spot = texCoord * UprightHeight;
#endif
    float wave = waves(spot);
    vec4 water = mix(_DeepColor, _Color, smoothstep(ShallowRange.x, ShallowRange.y, wave));
    float glint = smoothstep(GlintWidth, 0.0, abs(wave - GlintHeight));
#ifdef RINGS
    float from = distance(texCoord, vec2(0.5)) * 2.0;
    float ring = sin((from - eye.w * RingSpeed) * RingFrequency) * 0.5 + 0.5;
    float strength = smoothstep(RingThreshold, 1.0, ring) * (1.0 - smoothstep(RingFadeStart, 1.0, from));
    return vec4(_FoamColor.rgb, 1) * (strength * _FoamColor.a * color.a);
#else
    vec3 shaded = mix(water.rgb, _FoamColor.rgb, glint * GlintStrength) * texture(_MainTex, texCoord).rgb;
#ifdef PIXEL_CLOUDS
    shaded *= 1.0 - sampleCloudCover() * _CloudsInfluence;
#else
    shaded *= 1.0 - cloudCover * _CloudsInfluence;
#endif
    return vec4(withFog(shaded, 1.0), 1) * (water.a * color.a);
#endif
}
#endif
