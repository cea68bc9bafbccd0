// Keeps how light a picture is, and gives all of it one hue.
uniform float _Cb; // from grey towards blue
uniform float _Cr; // from grey towards red

void main()
{
    vec4 picture = texture(mainTexture, uv);
    float light = dot(picture.rgb, vec3(0.299, 0.587, 0.114));
    vec3 hue = vec3(1.402 * _Cr, -0.344 * _Cb - 0.714 * _Cr, 1.772 * _Cb);
    result = vec4(clamp(light + hue * picture.a, 0.0, picture.a), picture.a) * color;
}
