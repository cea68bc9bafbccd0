// Lays a small picture from a sheet over a large one, such as a face over a figure, so that both fade as one.
uniform vec4 _DecalCell; // on the sheet: left, bottom, width, height, as shares
uniform vec4 _DecalPos; // on the large picture, in pixels from its middle, y up: middle, and half its size
uniform vec4 _Lift; // added to the tint where that is half grey

void main()
{
    vec4 picture = texture(mainTexture, uv);
    vec2 place = (uv - 0.5) * vec2(1.0, -1.0) * vec2(textureSize(mainTexture, 0));
    vec2 share = (place - _DecalPos.xy) / max(_DecalPos.zw, vec2(0.001)) * 0.5 + 0.5;
    if (_DecalPos.z > 0.0 && all(greaterThanEqual(share, vec2(0.0))) && all(lessThanEqual(share, vec2(1.0))))
    {
        vec2 cell = _DecalCell.xy + share * _DecalCell.zw;
        vec4 decal = texture(secondTexture, vec2(cell.x, 1.0 - cell.y));
        picture = decal + picture * (1.0 - decal.a);
    }
    vec3 shade = 4.0 * color.rgb * (1.0 - color.rgb / max(color.a, 0.001));
    result = picture * vec4(color.rgb + _Lift.rgb * shade, color.a);
}
