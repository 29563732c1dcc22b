// 2D sprites, and UI elements whose material uses a sprite shader.
uniform vec4 _Color = vec4(1);
uniform sampler2D _MainTex;
#ifdef OUTLINE
uniform vec4 _OutlineColor = vec4(1);
uniform float _OutlineWidth = 3;
#endif
#ifdef BORDER
// A second outline around the first.
uniform vec4 _BorderColor = vec4(1);
uniform float _BorderWidth = 0;
#endif
#ifdef THRESHOLD
uniform float _Threshold = 0;
uniform sampler2D _MaskTex;
const float ThresholdSoftness = 0.02; // the difference from the threshold within which a pixel is partly transparent
#endif

#ifdef VERTEX
void vertex()
{
    transformVertex(vec3(0));
}
#else
#ifdef OUTLINE
// Transparent outside the texture, where clamping would repeat the edge texels into the outline.
vec4 picture(vec2 at)
{
    return texture(_MainTex, at) * float(at == clamp(at, 0.0, 1.0));
}

const int OutlineSamples = 16;
const float OutlineSampleAngle = 0.3926991; // a full circle divided by the number of samples

// The highest alpha on a circle around the pixel.
float highestAlphaAround(float radiusTexels)
{
    vec2 radius = radiusTexels / vec2(textureSize(_MainTex, 0));
    float highest = 0.0;
    for (int i = 0; i < OutlineSamples; i++)
    {
        float angle = float(i) * OutlineSampleAngle;
        highest = max(highest, picture(texCoord + vec2(cos(angle), sin(angle)) * radius).a);
    }
    return highest;
}
#endif

vec4 fragment()
{
    vec4 texel = texture(_MainTex, texCoord);
    vec4 paint = vec4(color.rgb * _Color.rgb, 1) * (color.a * _Color.a);
#ifdef SOLID
    return texel.a * paint;
#elif defined(GRAY)
    return vec4(vec3(dot(texel.rgb, vec3(0.299, 0.587, 0.114))), texel.a) * paint;
#elif defined(OUTLINE)
    texel = picture(texCoord);
    vec4 rim = vec4(_OutlineColor.rgb, 1) * (_OutlineColor.a * highestAlphaAround(_OutlineWidth));
#ifdef BORDER
    rim += vec4(_BorderColor.rgb, 1) * (_BorderColor.a * highestAlphaAround(_OutlineWidth + _BorderWidth) * (1.0 - rim.a));
#endif
    rim *= color.a;
    return texel * paint + rim * (1.0 - texel.a);
#elif defined(THRESHOLD)
    float shown = smoothstep(
        _Threshold - ThresholdSoftness, _Threshold + ThresholdSoftness,
        mix(ThresholdSoftness, 1.0 - ThresholdSoftness, texture(_MaskTex, texCoord).r));
    return texel * paint * (_Threshold <= 0.0 ? 1.0 : _Threshold >= 1.0 ? 0.0 : shown);
#else
    return texel * paint;
#endif
}
#endif
