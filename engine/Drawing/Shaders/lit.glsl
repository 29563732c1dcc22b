// Surfaces lit by the sun and the sky. Their textures are not premultiplied: alpha is a mask for the _ColorRecolor tint.
// Lighting is computed per vertex. Only the shadow map and real textures are sampled per pixel, and on large triangles also clouds and fog.
uniform vec4 _Color = vec4(1);
uniform vec4 _ColorRecolor = vec4(1);
uniform float _LightProbeInfluence = 1;
uniform float _CloudsInfluence = 1;
uniform float _Shine = 1;
uniform vec4 _TintColor = vec4(1);
uniform sampler2D _MainTex;
#ifdef PALETTE
uniform sampler2D _PaletteTex;
uniform float _PaletteRow = 0;
#endif
#ifdef CHANNELS
uniform vec4 _Color1 = vec4(1, 0, 0, 1);
uniform vec4 _Color2 = vec4(0, 1, 0, 1);
uniform vec4 _Color3 = vec4(0, 0, 1, 1);
uniform vec4 _Color4 = vec4(1);
#endif
#ifdef TEXTURES
uniform sampler2D _SecondTex;
uniform sampler2D _ThirdTex;
#endif
#ifdef PULSE
uniform float _PulseSpeed = 4;
uniform float _PulseStrength = 0.35;
#endif

// A pixel's colour is albedo * (indirectLight + directLight * shadow) + addedLight.
// With PALETTE_TEXTURE the vertex shader has already multiplied the albedo in, and addedLight is part of indirectLight.
VARYING vec3 indirectLight;
VARYING vec3 directLight;
VARYING vec3 addedLight;
VARYING float opacity;
VARYING vec3 shadowCoord;
VARYING vec2 lightMapCoord;
#ifdef FACING_VIEWER
VARYING float facing;
#endif

vec4 albedo()
{
    vec4 texel = texture(_MainTex, texCoord);
#ifdef PALETTE
    texel = vec4(texture(_PaletteTex, vec2(texel.r, _PaletteRow)).rgb, texel.a);
#endif
#ifdef CHANNELS
    float rest = max(1.0 - texel.r - texel.g - texel.b, 0.0);
    texel = vec4(_Color1.rgb * texel.r + _Color2.rgb * texel.g + _Color3.rgb * texel.b + _Color4.rgb * rest, 1);
#endif
#ifdef TEXTURES
    vec3 weights = color.rgb / max(color.r + color.g + color.b, 0.001);
    texel = vec4(texel.rgb * weights.r + texture(_SecondTex, texCoord).rgb * weights.g + texture(_ThirdTex, texCoord).rgb * weights.b, color.a);
#elif defined(VERTEX_COLORS)
    texel *= color;
#endif
#ifdef PAPER
    return vec4(mix(_Color.rgb, texel.rgb, texel.a), 1);
#elif defined(SEE_THROUGH)
    texel.rgb *= _ColorRecolor.rgb;
    return texel * _Color;
#else
    // Alpha masks the tint, so that the highlight in an eye stays white.
    texel.rgb *= mix(vec3(1), _ColorRecolor.rgb, texel.a);
    return vec4(texel.rgb * _Color.rgb, texel.a);
#endif
}

#ifdef VERTEX
// Metres by which the shadow map is sampled above the surface, to avoid shadow acne.
const float ShadowNormalOffset = 0.06;
const float FillLightStrength = 0.15;
const float SpecularPower = 32.0;
const float SunWrap = 0.4;             // how far the sunlight reaches beyond the edge between light and dark
const float FillLightEnd = 0.7;        // the sunlight from which a side gets no fill light
const float ShineStrength = 0.16;
const vec3 FullyOccluded = vec3(0.66, 0.60, 0.62);

vec3 viewDirection()
{
#ifdef LARGE_TRIANGLES
    // Walls are lit as if seen head-on, because view-dependent light would reveal their triangles.
    return normalize(worldNormal);
#else
    return toEye.w > 0.0 ? toEye.xyz : normalize(eye.xyz - worldPosition);
#endif
}

vec3 shineAt(vec3 unitNormal, vec3 toViewer)
{
#ifdef LARGE_TRIANGLES
    return vec3(0);
#else
    // Only upright sides get rim light, or flat ground would turn pale in the distance.
    float rim = (1.0 - max(dot(unitNormal, toViewer), 0.0)) * (1.0 - abs(unitNormal.y));
    float specular = pow(max(dot(unitNormal, normalize(toViewer + toSun.xyz)), 0.001), SpecularPower);
    return (skyLight.rgb * (rim * rim * rim) + sunLight.rgb * specular) * (ShineStrength * shineScale * _Shine);
#endif
}

void computeLight(vec3 unitNormal)
{
    vec3 toViewer = viewDirection();
    float sun = clamp((dot(unitNormal, toSun.xyz) + SunWrap) / (1.0 + SunWrap), 0.0, 1.0);
    vec3 ambient = mix(groundLight.rgb, skyLight.rgb, unitNormal.y * 0.5 + 0.5);
    ambient = mix(ambient, probeLight.rgb, probeLight.a * _LightProbeInfluence);
    // Upright sides that face away from the sun get fill light from the camera, so that backlit figures keep their colours.
    float fill = FillLightStrength * (1.0 - smoothstep(0.0, FillLightEnd, sun)) * (1.0 - abs(unitNormal.y)) * max(dot(unitNormal, toViewer), 0.0);
    // The length of the mesh's normal holds baked ambient occlusion.
    float openness = min(length(normal), 1.0);
    vec3 occlusion = mix(FullyOccluded, vec3(1), openness);

    indirectLight = (ambient + fill) * occlusion;
    directLight = sunLight.rgb * sun * occlusion;
    addedLight = shineAt(unitNormal, toViewer) * openness;
#ifndef PIXEL_CLOUDS
    directLight *= 1.0 - cloudCover * _CloudsInfluence;
#endif
#ifdef LIGHT_MAPPED
    indirectLight = vec3(2);
    directLight = vec3(0);
#endif
}

// Applies "colour * factor + offset" to the pixel's final colour.
void adjustLight(vec3 factor, vec3 offset)
{
    indirectLight *= factor;
    directLight *= factor;
    addedLight = addedLight * factor + offset;
}

void vertex()
{
    transformVertex(vec3(0));
    vec3 unitNormal = normalize(worldNormal);
    shadowCoord = (toShadowMap * vec4(worldPosition + unitNormal * ShadowNormalOffset, 1)).xyz * 0.5 + 0.5;
    lightMapCoord = secondUv * lightMapPlace.xy + lightMapPlace.zw;

    computeLight(unitNormal);
#ifdef FACING_VIEWER
    facing = dot(unitNormal, viewDirection());
#endif
    adjustLight(_TintColor.rgb, vec3(0));
#ifdef PULSE
    float glow = _PulseStrength * (0.5 + 0.5 * sin(eye.w * _PulseSpeed));
    adjustLight(vec3(1.0 - glow), vec3(glow));
#endif
#ifndef PIXEL_FOG
    float density = fogDensity();
    adjustLight(vec3(1.0 - density), fog.rgb * density);
#endif
#ifdef PALETTE_TEXTURE
    vec4 paint = albedo();
    indirectLight = indirectLight * paint.rgb + addedLight;
    directLight *= paint.rgb;
    opacity = paint.a;
#endif
}
#else
// How far shadows reach from the centre of the view. The map is 1 wide, and its own centre may lie half a step of 32/1024 beside the view's
// (ShadowView.StepTexels / ShadowRenderer.MapSize).
const float ShadowReach = 0.484;
const float ShadowFadePerUnit = 20.0;  // shadows fade out over the last twentieth of the shadow map's width

// The sum of the weights of the shadow map texels in which nothing covers the pixel.
float litPart(vec4 weights, vec4 depths)
{
    return dot(weights, vec4(lessThanEqual(vec4(shadowCoord.z), depths)));
}

// The fraction of sunlight that reaches the pixel: the part of an area of 2 x 2 shadow map texels around it that nothing covers.
// Shadows fade out towards the edge of the shadow map.
float sunVisibility()
{
    // The area lies within 4 x 4 texels, which are four texels of shadowBlocks. A weight says how much of it lies in a row or column.
    vec2 place = shadowCoord.xy * shadows.y - 0.5;
    vec2 corner = floor(place);
    vec2 start = (place - corner) * 2.0;
    vec2 first = max(1.0 - start, 0.0);
    vec2 second = min(2.0 - start, 1.0);
    vec2 third = min(start, 1.0);
    vec2 fourth = max(start - 1.0, 0.0);

    float texel = 1.0 / shadows.y;
    vec2 lowerLeft = (corner + 0.5) * texel;
    vec4 a = textureLod(shadowBlocks, lowerLeft, 0.0);
    vec4 b = textureLod(shadowBlocks, lowerLeft + vec2(texel, 0), 0.0);
    vec4 c = textureLod(shadowBlocks, lowerLeft + vec2(0, texel), 0.0);
    vec4 d = textureLod(shadowBlocks, lowerLeft + texel, 0.0);
    vec4 columns = vec4(first.x, second.x, third.x, fourth.x);
    float lit = litPart(columns, vec4(a.rg, b.rg)) * first.y + litPart(columns, vec4(a.ba, b.ba)) * second.y
        + litPart(columns, vec4(c.rg, d.rg)) * third.y + litPart(columns, vec4(c.ba, d.ba)) * fourth.y;

    vec2 fromCentre = abs(shadowCoord.xy - shadows.zw);
    return mix(1.0, lit * 0.25, shadows.x * clamp((ShadowReach - max(fromCentre.x, fromCentre.y)) * ShadowFadePerUnit, 0.0, 1.0));
}

#ifdef FOCUS_HOLE
// The part of the hole's radius in which it fades out, by a pattern of 4 x 4 pixels.
const float HoleFade = 0.3;
const float HolePattern[16] = float[16](0.03, 0.53, 0.16, 0.66, 0.78, 0.28, 0.91, 0.41, 0.22, 0.72, 0.09, 0.59, 0.97, 0.47, 0.84, 0.34);

bool isInFocusHole()
{
    ivec2 cell = ivec2(gl_FragCoord.xy) & 3;
    float fromCentre = distance(gl_FragCoord.xy, focus.xy) * focus.z;
    return fromCentre < 1.0 - HolePattern[cell.y * 4 + cell.x] * HoleFade && gl_FragCoord.w * focus.w > 1.0;
}
#endif

#ifdef FACING_VIEWER
// The cosine of the angle between the normal and the direction to the viewer below which the surface is invisible.
const float MinFacing = 0.1;
#endif

vec4 fragment()
{
#ifdef FACING_VIEWER
    if (facing < MinFacing)
        discard;
#endif
#ifdef FOCUS_HOLE
    if (isInFocusHole())
        discard;
#endif
    float sun = 1.0;
#ifdef SHADOWS
    sun *= sunVisibility();
#endif
#ifdef PIXEL_CLOUDS
    sun *= 1.0 - sampleCloudCover() * _CloudsInfluence;
#endif
    vec3 light = indirectLight + directLight * sun;
#ifdef LIGHT_MAPPED
    light *= texture(lightMap, lightMapCoord).rgb;
#endif

#ifdef PALETTE_TEXTURE
    vec4 shaded = vec4(light, opacity);
#else
    vec4 paint = albedo();
    vec4 shaded = vec4(paint.rgb * light + addedLight, paint.a);
#endif
#ifdef PIXEL_FOG
    shaded.rgb = withFog(shaded.rgb, 1.0);
#endif
#ifdef SEE_THROUGH
    return vec4(shaded.rgb * shaded.a, shaded.a);
#else
    return vec4(shaded.rgb, 1);
#endif
}
#endif
