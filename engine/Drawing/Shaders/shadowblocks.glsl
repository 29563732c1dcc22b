// Merges the shadow maps of the moving and the static casters into the texture that lit surfaces sample.
// Each pixel holds the depths of 2 x 2 texels, in the order lower left, lower right, upper left, upper right.
uniform sampler2D movingShadows;
uniform sampler2D staticShadows;
uniform vec2 staticOrigin; // the texel of the static map at the lower left corner

#ifdef VERTEX
void vertex()
{
    fullScreenTriangle(0.0);
}
#else
vec4 depthsAt(sampler2D map, ivec2 texel)
{
    return vec4(texelFetch(map, texel, 0).r, texelFetch(map, texel + ivec2(1, 0), 0).r,
        texelFetch(map, texel + ivec2(0, 1), 0).r, texelFetch(map, texel + ivec2(1, 1), 0).r);
}

vec4 fragment()
{
    ivec2 texel = ivec2(gl_FragCoord.xy) * 2;
    return min(depthsAt(movingShadows, texel), depthsAt(staticShadows, texel + ivec2(staticOrigin)));
}
#endif
