/*
 * Shows either a grid of all areas or a single one, depending on the text given to the
 * constructor. For the grid, ShowAll opens the areas one after the other, draws each map once into
 * the texture of its card and closes it again. It then waits for a card's click to set _chosen,
 * and ShowUntilTap opens that area anew with a walking child. A single area is left to AreaView.
 */
using System.Collections;
using System.Globalization;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Physicals.WorldData;
using GameEngine;

namespace Gallery;

/// <summary>
/// All areas of the world from above. A tap enlarges one, in which a child walks. "areas-Kitchen" shows one through its default camera,
/// and "areas-World-12,-5" with the child at that x and z.
/// </summary>
public sealed class Areas(string area) : GalleryScene
{
    /// <summary>
    /// AddCard's x in ShowAll subtracts 2, the middle of five columns, and has to change along with
    /// this number.
    /// </summary>
    private const int Columns = 5;

    /// <summary>
    /// Set by a card's click and polled by ShowAll once per frame.
    /// </summary>
    private AreaData? _chosen;

    public Areas() : this("")
    {
    }

    public override float ShotAfter => area.Length == 0 ? 4 : 3;

    public override void Build()
    {
        StaticAreaData.Initialize();
        AreaData[] areas = [.. StaticAreaData.AreaData.Values];
        if (area.Length == 0)
        {
            FrameCall.Run(ShowAll(areas));
            return;
        }

        // Splits at the first hyphen only, so that minus signs survive: "World-12,-5" gives
        // "World" and "12,-5".
        var parts = area.Split('-', 2);
        var chosen = ChosenFrom(areas, parts[0], static data => data.SceneName!);
        FrameCall.Run(new AreaView().Show(chosen, parts.Length > 1 ? PlaceIn(parts[1]) : null));
    }

    private static Vector3 PlaceIn(string coordinates)
    {
        var numbers = coordinates.Split(',').Select(static number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray();
        return new Vector3(numbers[0], 0, numbers[1]);
    }

    private IEnumerator ShowAll(AreaData[] areas)
    {
        var stage = new InterfaceStage("#EAF6FD");
        for (var i = 0; i < areas.Length; i++)
        {
            var map = new AreaMap(areas[i]);
            // Fills row by row from the top: index 7 is column 2 of row 1, at x = 0 and y = 322 -
            // 156 = 166.
            var picture = AddCard(stage, areas[i], new Vector2((i % Columns - 2) * 226, 322 - i / Columns * 156));
            foreach (var frame in map.Open())
                yield return frame;
            // The camera belongs to the area's scene, so it has to draw between Open and Close.
            map.Camera.Target = picture;
            map.Camera.Draw();
            foreach (var frame in map.Close())
                yield return frame;
        }

        stage.AddText("Tap an area to read its places and to see a child walk.", 226, -302, 660, 60);
        while (true)
        {
            // Forgets the last choice, and any click made while an area was open.
            _chosen = null;
            while (_chosen == null)
                yield return null;
            foreach (var frame in ShowUntilTap(new AreaMap(_chosen), stage))
                yield return frame;
        }
    }

    private RenderTexture AddCard(InterfaceStage stage, AreaData data, Vector2 place)
    {
        var picture = new RenderTexture(400, 272, name: data.SceneName);
        var card = stage.Add<UiPicture>(data.SceneName, place.X, place.Y, 200, 136);
        card.Texture = picture;
        card.SceneObject.Add<UiButton>().Clicked += () => _chosen = data;
        stage.AddText(data.SceneName, place.X, place.Y - 78, 220, 20, 15);
        return picture;
    }

    private static IEnumerable ShowUntilTap(AreaMap map, InterfaceStage stage)
    {
        stage.Camera.Enabled = false;
        foreach (var frame in map.Open())
            yield return frame;
        // Runs beside this method and ends by itself once Close has removed the child.
        FrameCall.Run(map.Walk());
        while (!Pointer.WentUp(0))
            yield return null;
        foreach (var frame in map.Close())
            yield return frame;
        stage.Camera.Enabled = true;
    }
}
