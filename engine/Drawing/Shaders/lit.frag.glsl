#version 330 core
in vec3 worldPosition;
in vec3 worldNormal;
uniform vec3 eye;
uniform vec4 colour;
out vec4 result;

const vec3 toSun = normalize(vec3(-0.45, 0.8, -0.45));

// Soft wrapped sun over sky and ground light, so that round shapes look like toys.
void main()
{
    vec3 normal = normalize(worldNormal);
    vec3 toEye = normalize(eye - worldPosition);
    float sun = clamp((dot(normal, toSun) + 0.35) / 1.35, 0.0, 1.0);
    vec3 ambient = mix(vec3(0.84, 0.76, 0.70), vec3(0.86, 0.93, 1.0), normal.y * 0.5 + 0.5) * 0.82;
    vec3 light = ambient + vec3(1.0, 0.95, 0.84) * sun * sun * 0.36;
    float rim = pow(1.0 - max(dot(normal, toEye), 0.0), 3.0);
    vec3 shaded = colour.rgb * light + rim * vec3(0.7, 0.85, 1.0) * 0.12;
    float haze = 1.0 - exp(-max(length(eye - worldPosition) - 12.0, 0.0) * 0.02);
    result = vec4(mix(shaded, vec3(0.88, 0.94, 0.98), haze), colour.a);
}
