// A vertical gradient over each pixel's view direction, drawn as one full-screen triangle at the far plane.
uniform mat4 toDirection;

// The sines of the angles above the horizon between which the colour changes.
const vec2 GradientRange = vec2(-0.2, 0.45);

VARYING vec3 direction;

#ifdef VERTEX
void vertex()
{
    fullScreenTriangle(1.0);
    direction = (toDirection * gl_Position).xyz;
}
#else
vec4 fragment()
{
    float height = smoothstep(GradientRange.x, GradientRange.y, normalize(direction).y);
    return vec4(mix(skyHorizon.rgb, skyTop.rgb, height), 1);
}
#endif
