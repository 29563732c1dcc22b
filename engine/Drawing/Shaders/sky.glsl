// A vertical gradient over each pixel's view direction, drawn as one full-screen triangle at the far plane.
uniform mat4 toDirection;

VARYING vec3 direction;

#ifdef VERTEX
void vertex()
{
    vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 4.0 - 1.0;
    worldPosition = worldNormal = vec3(0);
    texCoord = vec2(0);
    color = vec4(1);
    cloudCover = 0.0;
    direction = (toDirection * vec4(corner, 1, 1)).xyz;
    gl_Position = vec4(corner, 1, 1);
}
#else
vec4 fragment()
{
    float height = smoothstep(-0.2, 0.45, normalize(direction).y);
    return vec4(mix(skyHorizon.rgb, skyTop.rgb, height), 1);
}
#endif
