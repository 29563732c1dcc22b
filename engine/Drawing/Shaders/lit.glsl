// Surfaces in sun and sky light. Their textures keep colour and alpha apart: the alpha says how far a tint goes.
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

between float shade;
between vec2 lightMapSpot;

#ifdef VERTEX
void vertex()
{
    placeVertex(vec3(0));
    shade = min(length(normal), 1.0);
    lightMapSpot = secondUv * lightMapPlace.xy + lightMapPlace.zw;
}
#else
vec4 surface()
{
    vec4 texel = texture(_MainTex, place);
#ifdef PALETTE
    texel = vec4(texture(_PaletteTex, vec2(texel.r, _PaletteRow)).rgb, texel.a);
#endif
#ifdef CHANNELS
    float rest = max(1.0 - texel.r - texel.g - texel.b, 0.0);
    texel = vec4(_Color1.rgb * texel.r + _Color2.rgb * texel.g + _Color3.rgb * texel.b + _Color4.rgb * rest, 1);
#endif
#ifdef TEXTURES
    vec3 shares = color.rgb / max(color.r + color.g + color.b, 0.001);
    texel = vec4(texel.rgb * shares.r + texture(_SecondTex, place).rgb * shares.g + texture(_ThirdTex, place).rgb * shares.b, color.a);
#elif defined(VERTEX_COLORS)
    texel *= color;
#endif
#ifdef PAPER
    return vec4(mix(_Color.rgb, texel.rgb, texel.a), 1);
#elif defined(SEE_THROUGH)
    texel.rgb *= _ColorRecolor.rgb;
    return texel * _Color;
#else
    // The alpha says how far the tint goes: the white dot in an eye stays white.
    texel.rgb *= mix(vec3(1), _ColorRecolor.rgb, texel.a);
    return vec4(texel.rgb * _Color.rgb, texel.a);
#endif
}

vec3 lightOn(vec3 normal, vec3 sight)
{
    float facing = dot(normal, toSun.xyz);
    float sun = clamp((facing + 0.4) / 1.4, 0.0, 1.0);
    vec3 ambient = mix(groundLight.rgb, skyLight.rgb, normal.y * 0.5 + 0.5);
    ambient = mix(ambient, probeLight.rgb, probeLight.a * _LightProbeInfluence);
    // Corners lose their sky light, and some of the sun; what is left there is warmer.
    vec3 corner = mix(vec3(0.66, 0.60, 0.62), vec3(1), shade);
    // Upright sides that face away from the sun get fill light from the camera, so that backlit figures keep their colours.
    float fill = 0.15 * (1.0 - smoothstep(0.0, 0.7, sun)) * (1.0 - abs(normal.y)) * max(dot(normal, sight), 0.0);
    if (sun > 0.0)
        sun *= sunReaching(normal);
    return (ambient + fill + sunLight.rgb * sun * cloudShadow(_CloudsInfluence)) * corner;
}

vec4 fragment()
{
    vec4 paint = surface();
    vec3 normal = normalize(worldNormal);
    vec3 sight = sightLine();
    vec3 light = lightOn(normal, sight);
    if (lightMapPlace.x > 0.0)
        light = texture(lightMap, lightMapSpot).rgb * 2.0;
    // Only upright sides have a rim of sky, or all flat ground would turn pale in the distance.
    float rim = (1.0 - max(dot(normal, sight), 0.0)) * (1.0 - abs(normal.y));
    float glint = max(dot(normal, normalize(sight + toSun.xyz)), 0.0);
    glint *= glint;
    glint *= glint;
    glint *= glint;
    glint *= glint;
    vec3 shine = skyLight.rgb * (rim * rim * rim * 0.16) + sunLight.rgb * (glint * glint * 0.16);
#ifdef DIFFUSE
    shine = vec3(0);
#endif
    vec3 shaded = (paint.rgb * light + shine * shade * _Shine) * _TintColor.rgb;
#ifdef PULSE
    shaded = mix(shaded, vec3(1), _PulseStrength * (0.5 + 0.5 * sin(eye.w * _PulseSpeed)));
#endif
#ifdef SEE_THROUGH
    return vec4(hazed(shaded * paint.a, paint.a), paint.a);
#else
    return vec4(hazed(shaded, 1.0), 1);
#endif
}
#endif
