// Flat pictures: sprites, and whatever a canvas shows with a shader of this kind.
uniform vec4 _Color = vec4(1);
uniform sampler2D _MainTex;
#ifdef OUTLINE
uniform vec4 _OutlineColor = vec4(1);
uniform float _OutlineWidth = 3;
#endif
#ifdef THRESHOLD
uniform float _Threshold = 0;
uniform sampler2D _MaskTex;
#endif

#ifdef VERTEX
void vertex()
{
    placeVertex(vec3(0));
}
#else
vec4 fragment()
{
    vec4 texel = texture(_MainTex, place);
    vec4 paint = vec4(color.rgb * _Color.rgb, 1) * (color.a * _Color.a);
#ifdef SOLID
    return texel.a * paint;
#elif defined(GRAY)
    return vec4(vec3(dot(texel.rgb, vec3(0.299, 0.587, 0.114))), texel.a) * paint;
#elif defined(OUTLINE)
    vec2 reach = _OutlineWidth / vec2(textureSize(_MainTex, 0));
    float around = 0.0;
    for (int i = 0; i < 12; i++)
    {
        float angle = float(i) * 0.5235988;
        around = max(around, texture(_MainTex, place + vec2(cos(angle), sin(angle)) * reach).a);
    }

    vec4 rim = vec4(_OutlineColor.rgb, 1) * (_OutlineColor.a * around * color.a);
    return texel * paint + rim * (1.0 - texel.a);
#elif defined(THRESHOLD)
    float shown = smoothstep(_Threshold - 0.02, _Threshold + 0.02, texture(_MaskTex, place).r * 0.96 + 0.02);
    return texel * paint * (_Threshold <= 0.0 ? 1.0 : _Threshold >= 1.0 ? 0.0 : shown);
#else
    return texel * paint;
#endif
}
#endif
