// Sparks, smoke and shade: the texture times the colour of each particle.
uniform vec4 _Color = vec4(1);
uniform vec4 _TintColor = vec4(1);
uniform sampler2D _MainTex;

#ifdef VERTEX
void vertex()
{
    placeVertex(vec3(0));
}
#else
vec4 fragment()
{
    vec4 paint = texture(_MainTex, place) * vec4(color.rgb * _Color.rgb * _TintColor.rgb, 1) * (color.a * _Color.a * _TintColor.a);
#ifdef ADDITIVE
    return vec4(paint.rgb, 0);
#elif defined(MULTIPLY)
    return vec4(paint.rgb + 1.0 - paint.a, 1);
#else
    return paint;
#endif
}
#endif
