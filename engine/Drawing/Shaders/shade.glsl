// What stands in the sun, as the sun sees it: only the distance counts.
#ifdef VERTEX
void vertex()
{
    placeVertex(vec3(0));
}
#else
vec4 fragment()
{
    return vec4(1);
}
#endif
