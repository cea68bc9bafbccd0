// Shows a widget's picture where a mask lets it: at a cutoff of 0 all of it, at 1 nothing, in between what is light in the mask.
uniform float _Cutoff;
uniform float _Invert;

const float Softness = 0.08;

void main()
{
    float light = texture(secondTexture, uv).r;
    light = mix(light, 1.0 - light, _Invert);
    result = texture(mainTexture, uv) * color * clamp((light - _Cutoff * (1.0 + Softness)) / Softness + 1.0, 0.0, 1.0);
}
