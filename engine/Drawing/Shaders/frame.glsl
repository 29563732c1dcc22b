// What every shader shares. A source defines "void vertex()" and "vec4 fragment()"; colours come out with their alpha multiplied in.
layout(std140) uniform View
{
    mat4 toClip;
    vec4 eye;            // w: game time
    vec4 toEye;          // the same for all points where w is 1
    vec4 toSun;
    vec4 sunLight;
    vec4 skyLight;
    vec4 groundLight;
    vec4 skyTop;
    vec4 skyHorizon;
    vec4 fog;            // w: how thick it may get
    vec4 fogRange;       // from, 1 / length
    mat4 toClouds;
    vec4 clouds;         // scrolled by (x, y), strength, whether there are any
    mat4 toShadowMap;       // into the sun's picture
    vec4 shadows;         // strength, size of a pixel there
};

uniform mat4 toWorld;
uniform mat3 normalToWorld;
uniform int firstBone;       // below 0: nothing bends
uniform vec4 mainTextureArea; // scale, offset
uniform float cutout;         // pixels with less alpha are left out, the others drawn solid; below 0: drawn as they are
uniform vec4 probeLight;     // colour, and how far it replaces the ambient light
uniform vec4 lightMapPlace;  // scale, offset
uniform samplerBuffer bones;
uniform sampler2D lightMap;
uniform sampler2D cloudTexture;
uniform sampler2DShadow shadowMap;

#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 uv;
layout(location = 3) in vec4 tint;
layout(location = 4) in vec4 extra;
layout(location = 5) in vec2 secondUv;
layout(location = 6) in uvec4 boneNumbers;
layout(location = 7) in vec4 boneShares;
layout(location = 8) in vec4 meshColor;
#define between out
#else
#define between in
out vec4 result;
#endif

between vec3 worldPosition;
between vec3 worldNormal;
between vec2 place;
between vec4 color;

#ifdef VERTEX
mat3x4 boneAt(uint number)
{
    int first = (firstBone + int(number)) * 3;
    return mat3x4(texelFetch(bones, first), texelFetch(bones, first + 1), texelFetch(bones, first + 2));
}

void placeVertex(vec3 offset)
{
    vec4 from = vec4(position + offset, 1);
    if (firstBone < 0)
    {
        worldPosition = (toWorld * from).xyz;
        worldNormal = normalToWorld * normal;
    }
    else
    {
        mat3x4 bone = boneAt(boneNumbers.x) * boneShares.x + boneAt(boneNumbers.y) * boneShares.y
            + boneAt(boneNumbers.z) * boneShares.z + boneAt(boneNumbers.w) * boneShares.w;
        worldPosition = from * bone;
        worldNormal = vec4(normal, 0) * bone;
    }

    gl_Position = toClip * vec4(worldPosition, 1);
    color = tint;
    vec2 spot = uv;
#ifdef VERTEX_COLORS
    color *= meshColor;
#else
    // A mesh's colours name its part of an atlas; white is the whole texture.
    spot = spot * meshColor.ba + mod(meshColor.rg, 1.0);
#endif
    place = spot * mainTextureArea.xy + mainTextureArea.zw;
}

void vertex();

void main()
{
    vertex();
}
#else
float cloudShadow(float influence)
{
    if (clouds.w == 0.0 || influence == 0.0)
        return 1.0;
    vec2 spot = (toClouds * vec4(worldPosition, 1)).xy * 0.5 + 0.5 + clouds.xy;
    return 1.0 - texture(cloudTexture, spot).r * clouds.z * influence * 0.5;
}

// How much of the sun reaches the place: 1 is all of it.
float sunReaching(vec3 normal)
{
    if (shadows.x == 0.0)
        return 1.0;
    // A little above the surface, or it would shade itself.
    vec3 spot = (toShadowMap * vec4(worldPosition + normal * 0.06, 1)).xyz;
    float edge = max(abs(spot.x), abs(spot.y));
    if (edge > 1.0)
        return 1.0;
    spot = spot * 0.5 + 0.5;
    float far = shadows.y * 1.2;
    float near = shadows.y * 0.5;
    float open = texture(shadowMap, spot + vec3(far, near, 0)) + texture(shadowMap, spot + vec3(-near, far, 0))
        + texture(shadowMap, spot + vec3(-far, -near, 0)) + texture(shadowMap, spot + vec3(near, -far, 0));
    return mix(1.0, open * 0.25, shadows.x * clamp((1.0 - edge) * 8.0, 0.0, 1.0));
}

vec3 sightLine()
{
    return toEye.w > 0.0 ? toEye.xyz : normalize(eye.xyz - worldPosition);
}

vec3 hazed(vec3 shade, float alpha)
{
    float far = clamp((distance(eye.xyz, worldPosition) - fogRange.x) * fogRange.y, 0.0, 1.0);
    return mix(shade, fog.rgb * alpha, far * (2.0 - far) * fog.a);
}

vec4 fragment();

void main()
{
    result = fragment();
    if (result.a < abs(cutout))
        discard;
    if (cutout > 0.0)
        result = vec4(result.rgb / result.a, 1);
}
#endif
