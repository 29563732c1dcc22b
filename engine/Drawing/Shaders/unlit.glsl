// Surfaces that ignore the sun and the ambient light. Cloud shadows and fog still apply.
uniform vec4 _Color = vec4(1);
uniform vec4 _TintColor = vec4(1);
uniform float _CloudsInfluence = 1;
uniform float _UMod = 0;
uniform float _VMod = 0;
uniform vec4 _Flow = vec4(0); // xy: texture lengths per second
uniform sampler2D _MainTex;
#ifdef OUTLINE
uniform float _OutlineWidth = 0.02;
#endif
#ifdef HIDDEN
uniform float _Clearance = 1.7;
#endif
#ifdef SWAY
uniform float _SwayStrength = 0.05;
uniform float _SwaySpeed = 2;
const float SwayFrequency = 3.0;                   // radians per metre, by which neighbouring leaves differ
const float SidewaysSwaySpeed = 0.8;               // the speed along z as a fraction of that along x, so that the path does not repeat
#endif
#ifdef RING
const float RingClearance = 0.3;                   // metres
const vec2 RingInnerEdge = vec2(0.62, 0.72);       // the soft edges, as distances from the middle in radii
const vec2 RingOuterEdge = vec2(0.88, 0.98);
const vec2 RingFillEdge = vec2(0.6, 0.7);
const float RingFillOpacity = 0.25;
#endif
#ifdef GRID
uniform vec4 _LineColor = vec4(0, 0, 0, 0.35);
uniform float _Columns = 8;
uniform float _Rows = 8;
uniform float _LineWidth = 0.06;
#endif

VARYING vec2 lightMapCoord;

#ifdef VERTEX
void vertex()
{
    vec3 offset = vec3(0);
#ifdef OUTLINE
    offset = normalize(normal) * _OutlineWidth;
#endif
#ifdef SWAY
    offset = vec3(
        sin(eye.w * _SwaySpeed + position.x * SwayFrequency),
        0,
        cos(eye.w * _SwaySpeed * SidewaysSwaySpeed + position.z * SwayFrequency)) * _SwayStrength * (1.0 - meshColor.a);
#endif
    transformVertex(offset);
#ifdef HIDDEN
#ifdef SKINNED
    vec3 origin = vec4(0, 0, 0, 1) * boneAt(0u);
#else
    vec3 origin = toWorld[3].xyz;
#endif
    // Tested as if it were flat, or an object at about that distance would hide only scraps of it.
    vec4 tested = toClip * vec4(origin + normalize(eye.xyz - origin) * _Clearance, 1);
    gl_Position.z = tested.z / tested.w * gl_Position.w;
#elif defined(RING)
    // Tested as if it lay nearer, or the paths and rugs that are drawn just above the ground would cover it.
    gl_Position = toClip * vec4(worldPosition + normalize(eye.xyz - worldPosition) * RingClearance, 1);
#endif
    texCoord += vec2(_UMod, _VMod) + fract(_Flow.xy * eye.w);
    lightMapCoord = secondUv * lightMapPlace.xy + lightMapPlace.zw;
}
#else
vec4 surface()
{
    vec4 texel = texture(_MainTex, texCoord);
#if defined(OUTLINE) || defined(HIDDEN)
    return vec4(1);
#elif defined(FLAT)
    return vec4(texel.a);
#elif defined(GRID)
    vec2 cell = abs(fract(texCoord * vec2(_Columns, _Rows)) - 0.5);
    float line = smoothstep(0.5 - _LineWidth, 0.5 - _LineWidth * 0.5, max(cell.x, cell.y)) * _LineColor.a;
    return texel * (1.0 - line) + vec4(_LineColor.rgb * line, line);
#elif defined(RING)
    float from = distance(texCoord, vec2(0.5)) * 2.0;
    float ring = smoothstep(RingInnerEdge.x, RingInnerEdge.y, from) * (1.0 - smoothstep(RingOuterEdge.x, RingOuterEdge.y, from));
    float inside = (1.0 - smoothstep(RingFillEdge.x, RingFillEdge.y, from)) * RingFillOpacity;
    return texel * max(ring, inside);
#else
    return texel;
#endif
}

vec4 fragment()
{
#ifdef DISTANT
    vec4 painted = texture(_MainTex, texCoord);
    return vec4(mix(painted.rgb, fog.rgb * painted.a, fogRange.z), painted.a);
#else
    vec4 paint = surface() * vec4(color.rgb * _Color.rgb * _TintColor.rgb, 1) * (color.a * _Color.a * _TintColor.a);
    vec3 shaded = paint.rgb;
#ifdef PIXEL_CLOUDS
    shaded *= 1.0 - sampleCloudCover() * _CloudsInfluence;
#else
    shaded *= 1.0 - cloudCover * _CloudsInfluence;
#endif
#if defined(LIGHT_MAP) && defined(LIGHT_MAPPED)
    shaded *= texture(lightMap, lightMapCoord).rgb * 2.0;
#endif
#ifdef ADDITIVE
    return vec4(shaded, 0);
#elif defined(SEE_THROUGH) || defined(CUTOUT)
    return vec4(withFog(shaded, paint.a), paint.a);
#else
    return vec4(withFog(shaded / max(paint.a, 0.01), 1.0), 1);
#endif
#endif
}
#endif
