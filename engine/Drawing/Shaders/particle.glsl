// Particles: the texture multiplied by each particle's colour.
uniform vec4 _Color = vec4(1);
uniform vec4 _TintColor = vec4(1);
uniform sampler2D _MainTex;

#ifdef VERTEX
void vertex()
{
    transformVertex(vec3(0));
}
#else
vec4 fragment()
{
    vec4 paint = texture(_MainTex, texCoord) * vec4(color.rgb * _Color.rgb * _TintColor.rgb, 1) * (color.a * _Color.a * _TintColor.a);
#ifdef ADDITIVE
    return vec4(paint.rgb, 0);
#elif defined(MULTIPLY)
    return vec4(paint.rgb + 1.0 - paint.a, 1);
#else
    return paint;
#endif
}
#endif
