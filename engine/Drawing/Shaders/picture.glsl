// Full-screen copies and image effects. The source texture has premultiplied alpha.
uniform vec4 _Color = vec4(1);
uniform sampler2D _MainTex;
#ifdef WHITEN
uniform float _WhiteValue = 0;
const float FullWhiteValue = 10.0;                // the _WhiteValue at which the picture is white
#endif
#ifdef COVER
uniform sampler2D _PatternTex;
const float PatternTiles = 3.5;                   // the number of tiles from the bottom to the top of the screen
const vec2 PatternDrift = vec2(-0.08, 0.16);      // tiles per second
#endif
#ifdef HOLE
const float RimPixels = 12.0;
const float SoftEdgePixels = 1.5;                 // the width in which the edges of the hole and of its rim fade out
#endif
#ifdef BORDERS
uniform vec4 _BoxingCoords = vec4(0, 1, 0, 1);
#endif

#ifdef VERTEX
void vertex()
{
    transformVertex(vec3(0));
}
#else
vec4 fragment()
{
    vec4 texel = texture(_MainTex, texCoord);
#ifdef BORDERS
    // _BoxingCoords holds the left, right, bottom and top of the region that stays transparent.
    bool inside = texCoord.x >= _BoxingCoords.x && texCoord.x <= _BoxingCoords.y && texCoord.y >= _BoxingCoords.z && texCoord.y <= _BoxingCoords.w;
    return inside ? vec4(0) : vec4(0, 0, 0, 1);
#elif defined(HOLE)
    // Alpha marks the hole, and the colour channels mark its rim.
    float fromMiddle = length(texCoord - 0.5) * 2.0;
    float pixel = fwidth(fromMiddle);
    float disc = 1.0 - smoothstep(1.0 - SoftEdgePixels * pixel, 1.0, fromMiddle);
    float rim = smoothstep(1.0 - (RimPixels + SoftEdgePixels) * pixel, 1.0 - RimPixels * pixel, fromMiddle);
    return vec4(_Color.rgb * rim * disc, disc);
#elif defined(COVER)
    float cover = 1.0 - texel.a;
    vec2 size = vec2(textureSize(_MainTex, 0));
    vec3 pattern = texture(_PatternTex, texCoord * vec2(size.x / size.y, 1) * PatternTiles - eye.w * PatternDrift).rgb;
    return vec4(_Color.rgb * pattern * cover + texel.rgb, cover + max(texel.r, max(texel.g, texel.b)));
#elif defined(WHITEN)
    return vec4(mix(texel.rgb, vec3(1), clamp(_WhiteValue / FullWhiteValue, 0.0, 1.0)), 1);
#elif defined(ADDITIVE)
    return vec4(texel.rgb * _Color.rgb * (_Color.a * color.a), 0);
#elif defined(BLEND)
    return texel * vec4(_Color.rgb * color.rgb, 1) * (_Color.a * color.a);
#else
    return texel;
#endif
}
#endif
