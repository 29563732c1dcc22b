// The sky behind everything, by the direction of each pixel.
uniform mat4 toDirection;

between vec3 direction;

#ifdef VERTEX
void vertex()
{
    vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 4.0 - 1.0;
    worldPosition = worldNormal = vec3(0);
    place = vec2(0);
    color = vec4(1);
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
