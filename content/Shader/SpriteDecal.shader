// Lays a small picture from a sheet over a large one, such as a face over a figure, so that both fade as one. Two more from the
// sheet can take the place of a part of the small one, such as its eyes and its mouth.
uniform vec4 _DecalCell; // on the sheet: left, bottom, width, height, as shares
uniform vec4 _DecalPos; // on the large picture, in pixels from its middle, y up: middle, and half its size
uniform vec4 _FirstCell;
uniform vec4 _FirstPos;
uniform vec4 _SecondCell;
uniform vec4 _SecondPos;
uniform vec4 _Lift; // added to the tint where that is half grey

bool covers(vec4 pos, vec2 place)
{
    return all(lessThan(abs(place - pos.xy), pos.zw));
}

void main()
{
    vec4 picture = texture(mainTexture, uv);
    vec2 place = (uv - 0.5) * vec2(1.0, -1.0) * vec2(textureSize(mainTexture, 0));
    bool first = covers(_FirstPos, place);
    bool second = covers(_SecondPos, place);
    vec4 pos = first ? _FirstPos : second ? _SecondPos : _DecalPos;
    vec4 cell = first ? _FirstCell : second ? _SecondCell : _DecalCell;
    if (covers(pos, place))
    {
        vec2 at = cell.xy + ((place - pos.xy) / pos.zw * 0.5 + 0.5) * cell.zw;
        vec4 decal = texture(secondTexture, vec2(at.x, 1.0 - at.y));
        picture = decal + picture * (1.0 - decal.a);
    }
    vec3 shade = 4.0 * color.rgb * (1.0 - color.rgb / max(color.a, 0.001));
    result = picture * vec4(color.rgb + _Lift.rgb * shade, color.a);
}
