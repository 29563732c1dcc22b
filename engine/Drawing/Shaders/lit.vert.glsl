#version 330 core
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
uniform mat4 toWorld;
uniform mat4 toClip;
out vec3 worldPosition;
out vec3 worldNormal;

void main()
{
    vec4 place = toWorld * vec4(position, 1);
    worldPosition = place.xyz;
    worldNormal = transpose(inverse(mat3(toWorld))) * normal;
    gl_Position = toClip * place;
}
