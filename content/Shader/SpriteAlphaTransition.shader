// Shows a picture where a mask lets it: at a cutoff of 0 all of it, at 1 nothing, in between what is light in the mask.
uniform float _Cutoff;
uniform float _Invert;
uniform vec4 _AddColor;

const float Softness = 0.08;

void main()
{
    vec4 picture = texture(mainTexture, uv);
    float light = texture(secondTexture, uv).r;
    light = mix(light, 1.0 - light, _Invert);
    float shown = clamp((light - _Cutoff * (1.0 + Softness)) / Softness + 1.0, 0.0, 1.0);
    result = vec4(picture.rgb + _AddColor.rgb * _AddColor.a * picture.a, picture.a) * color * shown;
}
