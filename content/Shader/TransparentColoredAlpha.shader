// Shows a widget's picture where a mask lets it, and lights it up by a colour. The higher the cutoff, the less is left.
uniform float _Cutoff;
uniform float _Invert;
uniform vec4 _AddColor;

void main()
{
    float light = abs(_Invert - texture(secondTexture, uv).r);
    result = texture(mainTexture, uv);
    result.rgb += _AddColor.rgb * _AddColor.a * result.a;
    result *= color * smoothstep(-0.08, 0.0, light - _Cutoff * 1.08);
}
