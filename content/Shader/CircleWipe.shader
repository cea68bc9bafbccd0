// Covers everything but a circle. Lengths are shares of the screen's shorter side.
uniform float _Radius; // the fourth power of the circle's radius
uniform float _CenterPosX; // from the bottom left corner of the square in the screen's middle
uniform float _CenterPosY;
uniform vec2 _Sides; // the screen's own

const float Softness = 0.004;

void main()
{
    vec2 place = (vec2(uv.x, 1.0 - uv.y) - 0.5) * _Sides + 0.5;
    float radius = sqrt(sqrt(_Radius));
    float covered = smoothstep(radius - Softness, radius, distance(place, vec2(_CenterPosX, _CenterPosY)));
    result = texture(mainTexture, uv) * color * covered;
}
