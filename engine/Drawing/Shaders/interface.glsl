// UI elements and text. Each draw call has one texture: a picture, a page of GLYPHS, or none (UNTEXTURED).
uniform vec4 _Color = vec4(1);
// The text style. The shader does not read it: texts bake it into their vertices, so that all styles can share a draw call.
uniform vec4 _OutlineColor = vec4(0, 0, 0, 1);
uniform float _OutlineWidth = 0;
uniform vec4 _ShadowColor = vec4(0);
uniform vec4 _ShadowOffset = vec4(0);
uniform sampler2D _MainTex;
#ifdef PRESSED
const float PressedBrightness = 0.8;
#endif
#ifdef OVERLAY
uniform vec4 _HoleArea = vec4(0.5, 0.5, 0, 0);
uniform float _HoleSoftness = 0.1;
#endif

#ifdef GLYPHS
// Each channel of a glyph page is a signed distance field with its own glyphs.
const float TexelsPerEm = 48.0;         // DistanceField.Scale
const float DistanceRangeTexels = 8.0;  // DistanceField.Reach
const float PageSizeTexels = 1024.0;    // GlyphAtlas.PageSize
const float LargeLetterTexelsPerPixel = 0.25;

flat VARYING vec4 channelMask;
VARYING vec2 glyphEdge; // x: how far the outline grows, y: the width of its blurred edge; both in texels
#endif

#ifdef VERTEX
void vertex()
{
    transformVertex(vec3(0));
    color = vec4(color.rgb * _Color.rgb, 1) * (color.a * _Color.a);
#ifdef GLYPHS
    // x is the channel index plus the softness, by which the edge blurs to either side; y is the growth. Both lengths are in em.
    float channel = floor(glyphParameters.x + 0.001);
    channelMask = vec4(equal(vec4(channel), vec4(0, 1, 2, 3)));
    glyphEdge = vec2(glyphParameters.y, (glyphParameters.x - channel) * 2.0) * TexelsPerEm;
#endif
}
#else
#ifdef GLYPHS
// Samples a glyph page with a quadratic B-spline. The texture filter would show each texel of a very large letter:
// its values have 256 steps, which are half a pixel apart there, and it joins them with straight lines.
float sampleSmoothly(vec2 place)
{
    ivec2 nearest = ivec2(place);
    vec2 offset = fract(place) - 0.5;
    vec2 before = 0.5 * (0.5 - offset) * (0.5 - offset);
    vec2 after = 0.5 * (0.5 + offset) * (0.5 + offset);
    vec3 columns = vec3(before.x, 1.0 - before.x - after.x, after.x);
    vec3 rows = vec3(before.y, 1.0 - before.y - after.y, after.y);
    float sum = 0.0;
    for (int y = 0; y < 3; y++)
    {
        for (int x = 0; x < 3; x++)
            sum += columns[x] * rows[y] * dot(texelFetch(_MainTex, nearest + ivec2(x - 1, y - 1), 0), channelMask);
    }
    return sum;
}
#endif

vec4 sampleTexture()
{
#ifdef GLYPHS
    float texelsPerPixel = max(length(dFdx(texCoord)), length(dFdy(texCoord))) * PageSizeTexels;
    float value = dot(texture(_MainTex, texCoord), channelMask);
    if (texelsPerPixel < LargeLetterTexelsPerPixel)
        value = sampleSmoothly(texCoord * PageSizeTexels);
    float inside = (value * 255.0 - 128.0) * DistanceRangeTexels / 127.0 + glyphEdge.x;
    return vec4(clamp(inside / max(texelsPerPixel, glyphEdge.y) + 0.5, 0.0, 1.0));
#elif defined(UNTEXTURED)
    return vec4(1);
#else
    return texture(_MainTex, texCoord);
#endif
}

vec4 fragment()
{
    vec4 texel = sampleTexture();
#if defined(DARKNESS) && !defined(UNTEXTURED)
    texel = vec4(1.0 - texel.a);
#endif
    vec4 paint = texel * color;
#ifdef PRESSED
    paint.rgb *= PressedBrightness;
#endif
#ifdef OVERLAY
    float from = length((texCoord - _HoleArea.xy) / max(_HoleArea.zw, vec2(0.0001)));
    paint *= smoothstep(1.0 - _HoleSoftness, 1.0 + _HoleSoftness, from);
#endif
#ifdef ADDITIVE
    paint.a = 0.0;
#endif
    return paint;
}
#endif
