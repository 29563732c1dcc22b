// Draws shadow casters into the shadow map. Only depth is written.
#ifdef VERTEX
void vertex()
{
    transformVertex(vec3(0));
}
#else
vec4 fragment()
{
    return vec4(1);
}
#endif
