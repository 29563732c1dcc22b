#version 330 core
in float height;
out vec4 result;

void main()
{
    result = vec4(mix(vec3(0.93, 0.965, 0.984), vec3(0.44, 0.733, 0.96), pow(height, 0.9)), 1);
}
