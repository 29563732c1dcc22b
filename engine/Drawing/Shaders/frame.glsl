// Included before every shader source. A source defines "void vertex()" and "vec4 fragment()", which returns premultiplied alpha.
// Options are preprocessor variants, never branches on uniforms: a software renderer runs both sides of a branch for every pixel.
layout(std140) uniform View
{
    mat4 toClip;
    vec4 eye;            // w: game time in seconds
    vec4 toEye;          // opposite to the camera's forward direction; w: 1 for an orthographic camera
    vec4 toSun;
    vec4 sunLight;
    vec4 skyLight;
    vec4 groundLight;
    vec4 skyTop;
    vec4 skyHorizon;
    vec4 fog;            // w: maximum density
    vec4 fogRange;       // x: start distance, y: 1 / length, z: density in front of a painted horizon
    mat4 toClouds;
    vec4 clouds;         // xy: scroll offset, z: strength, w: 1 if there are clouds
    mat4 toShadowMap;
    vec4 shadows;        // x: strength, y: width and height of shadowBlocks in texels, zw: centre of the view in the shadow map
    vec4 focus;          // xy: pixel that must stay visible, z: 1 / radius of the hole around it in pixels, w: distance up to which the hole reaches
};

uniform mat4 toWorld;
uniform mat3 normalToWorld;
uniform int firstBone;
uniform vec4 mainTextureArea; // xy: scale, zw: offset
uniform float shineScale;     // 0 for shaders without rim light and highlights
uniform float cutout;         // alpha test threshold; pixels that pass become opaque
uniform vec4 probeLight;      // rgb: colour, a: how much of the ambient light it replaces
uniform vec4 lightMapPlace;   // xy: scale, zw: offset
uniform sampler2D bones;
uniform sampler2D lightMap;
uniform sampler2D cloudTexture;
uniform sampler2D shadowBlocks;

#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 uv;
layout(location = 3) in vec4 tint;
layout(location = 4) in vec2 glyphParameters;
layout(location = 5) in vec2 secondUv;
layout(location = 6) in uvec4 boneIndices;
layout(location = 7) in vec4 boneWeights;
layout(location = 8) in vec4 meshColor;
#define VARYING out
#else
#define VARYING in
out vec4 result;
#endif

VARYING vec3 worldPosition;
VARYING vec3 worldNormal;
VARYING vec2 texCoord;
VARYING vec4 color;
VARYING float cloudCover;

// How much of the sunlight the clouds take away at worldPosition.
float sampleCloudCover()
{
    vec2 cloudCoord = (toClouds * vec4(worldPosition, 1)).xy * 0.5 + 0.5 + clouds.xy;
    return textureLod(cloudTexture, cloudCoord, 0.0).r * clouds.z * 0.5;
}

float fogDensity()
{
    float depth = clamp((distance(eye.xyz, worldPosition) - fogRange.x) * fogRange.y, 0.0, 1.0);
    return depth * (2.0 - depth) * fog.a;
}

vec3 withFog(vec3 premultiplied, float alpha)
{
    return mix(premultiplied, fog.rgb * alpha, fogDensity());
}

#ifdef VERTEX
mat3x4 boneAt(uint index)
{
    int bone = firstBone + int(index);
    ivec2 first = ivec2((bone & 255) * 3, bone >> 8);
    return mat3x4(texelFetch(bones, first, 0), texelFetch(bones, first + ivec2(1, 0), 0), texelFetch(bones, first + ivec2(2, 0), 0));
}

// Sets gl_Position and the shared varyings. The offset is in object space.
void transformVertex(vec3 offset)
{
    vec4 local = vec4(position + offset, 1);
#ifdef SKINNED
    mat3x4 bone = boneAt(boneIndices.x) * boneWeights.x + boneAt(boneIndices.y) * boneWeights.y
        + boneAt(boneIndices.z) * boneWeights.z + boneAt(boneIndices.w) * boneWeights.w;
    worldPosition = local * bone;
    worldNormal = vec4(normal, 0) * bone;
#else
    worldPosition = (toWorld * local).xyz;
    worldNormal = normalToWorld * normal;
#endif

    gl_Position = toClip * vec4(worldPosition, 1);
    cloudCover = sampleCloudCover();
    color = tint;
    vec2 atlasCoord = uv;
#ifdef VERTEX_COLORS
    color *= meshColor;
#else
    // A mesh's vertex colours select its region of an atlas; white selects the whole texture.
    atlasCoord = atlasCoord * meshColor.ba + mod(meshColor.rg, 1.0);
#endif
    texCoord = atlasCoord * mainTextureArea.xy + mainTextureArea.zw;
}

// Sets gl_Position and the shared varyings for the first three vertices so that their triangle covers the whole target.
// It needs no vertex attributes.
void fullScreenTriangle(float depth)
{
    worldPosition = worldNormal = vec3(0);
    texCoord = vec2(0);
    color = vec4(1);
    cloudCover = 0.0;
    gl_Position = vec4(vec2(gl_VertexID & 1, gl_VertexID >> 1) * 4.0 - 1.0, depth, 1);
}

void vertex();

void main()
{
    vertex();
}
#else
vec4 fragment();

void main()
{
    result = fragment();
#ifdef ALPHA_TEST
    if (result.a < cutout)
        discard;
    if (cutout > 0.0)
        result = vec4(result.rgb / result.a, 1);
#endif
}
#endif
