// Canvas elements and texts. Extra: number of the texture page, kind (0 picture, 1 distance-field glyph), two values for the kind.
uniform vec4 _Color = vec4(1);
// How letters look. Texts write it into their vertices, so that all of them can be drawn in one go.
uniform vec4 _OutlineColor = vec4(0, 0, 0, 1);
uniform float _OutlineWidth = 0;
uniform vec4 _ShadowColor = vec4(0);
uniform vec4 _ShadowOffset = vec4(0);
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

// Each channel of a page holds glyphs of its own, as distances from their edge. In em: details.z is the channel plus the softness of the
// edge, details.w how much wider the letter gets.
float glyph(vec4 texel)
{
    const float texelsPerEm = 48.0;
    const float reach = 8.0;
    const float pageSize = 1024.0;
    float channel = floor(details.z + 0.001);
    float value = channel < 0.5 ? texel.r : channel < 1.5 ? texel.g : channel < 2.5 ? texel.b : texel.a;
    float inside = (value * 255.0 - 128.0) * reach / 127.0 + details.w * texelsPerEm;
    float pixel = max(length(dFdx(place)), length(dFdy(place))) * pageSize;
    float softness = (details.z - channel) * 2.0 * texelsPerEm;
    return clamp(inside / max(pixel, softness) + 0.5, 0.0, 1.0);
}

vec4 fragment()
{
    vec4 texel = page();
    if (details.y > 0.5)
        texel = vec4(glyph(texel));
#ifdef DARKNESS
    texel = vec4(1.0 - texel.a);
#endif
    vec4 paint = texel * vec4(color.rgb * _Color.rgb, 1) * (color.a * _Color.a);
#ifdef PRESSED
    paint.rgb *= 0.8;
#endif
#ifdef OVERLAY
    float from = length((place - _HoleArea.xy) / max(_HoleArea.zw, vec2(0.0001)));
    paint *= smoothstep(1.0 - _HoleSoftness, 1.0 + _HoleSoftness, from);
#endif
#ifdef ADDITIVE
    paint.a = 0.0;
#endif
    return paint;
}
#endif
