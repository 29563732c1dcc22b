// Canvas elements and texts. Extra: number of the texture page, kind (0 picture, 1 distance-field glyph), two values for the kind.
uniform vec4 _Color = vec4(1);
uniform sampler2D _MainTex;
uniform sampler2D pages[8];
#ifdef OVERLAY
uniform vec4 _HoleArea = vec4(0.5, 0.5, 0, 0);
uniform float _HoleSoftness = 0.1;
#endif

between vec4 details;

#ifdef VERTEX
void vertex()
{
    placeVertex(vec3(0));
    details = extra;
}
#else
vec4 page()
{
    int number = int(details.x + 0.5);
    if (number == 0) return texture(pages[0], place);
    if (number == 1) return texture(pages[1], place);
    if (number == 2) return texture(pages[2], place);
    if (number == 3) return texture(pages[3], place);
    if (number == 4) return texture(pages[4], place);
    if (number == 5) return texture(pages[5], place);
    if (number == 6) return texture(pages[6], place);
    return texture(pages[7], place);
}

// The page's alpha is the distance from the outline: 0.5 on it, more inside.
float glyph(float distance)
{
    float blur = fwidth(distance) * 0.7 + details.w;
    return smoothstep(0.5 - details.z - blur, 0.5 - details.z + blur, distance);
}

vec4 fragment()
{
    vec4 texel = page();
    if (details.y > 0.5)
        texel = vec4(glyph(texel.a));
    vec4 paint = texel * vec4(color.rgb * _Color.rgb, 1) * (color.a * _Color.a);
#ifdef PRESSED
    paint.rgb *= 0.8;
#endif
#ifdef OVERLAY
    float from = length((place - _HoleArea.xy) / max(_HoleArea.zw, vec2(0.0001)));
    paint *= smoothstep(1.0 - _HoleSoftness, 1.0 + _HoleSoftness, from);
#endif
    return paint;
}
#endif
