using System;
using System.IO;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace Gallery;

/// <summary>An area of the world from above with the names of all spots: "areas" lists all 22 in small, "areas-Kitchen" shows one.</summary>
public sealed class Areas(string area) : GalleryScene
{
    private const int Columns = 6;

    public Areas() : this("")
    {
    }

    public override float ShotAfter => 1;

    public override void Build()
    {
        using var pack = new PackFile(Path.Combine(AppContext.BaseDirectory, "content.pack"));
        var names = pack.Entries.Select(static entry => entry.Path).Where(static path => path.StartsWith("Areas/Places/", StringComparison.Ordinal))
            .Select(static path => path["Areas/Places/".Length..]).Where(name => area.Length == 0 || name == area).Order(StringComparer.Ordinal).ToArray();
        var rows = (names.Length + Columns - 1) / Columns;
        var width = names.Length == 1 ? 1 : 130f;
        for (var i = 0; i < names.Length; i++)
            Show(names[i], new Vector3((i % Columns - (Math.Min(names.Length, Columns) - 1) / 2f) * width, 0, (rows - 1) / 2f * width - i / Columns * width), names.Length == 1);
        var eye = new SceneObject("MainCamera") { Tag = "MainCamera" };
        var camera = eye.Add<Camera>();
        eye.Transform.Position = new Vector3(0, 200, 0);
        eye.Transform.Euler = new Vector3(90, 0, 0);
        camera.Orthographic = true;
        camera.Size = names.Length == 1 ? Farthest(names[0]) + 5 : rows * width / 2;
        camera.Background = Color.FromHex("#BFE3F5");
        camera.Clear = CameraClear.Color;
    }

    private static JObject Places(string name) => JObject.Parse(ContentPack.Load<TextAsset>("Areas/Places/" + name)!.Text);

    private static float Farthest(string name) => Places(name).Properties().Where(static place => !place.Name.Contains("Cam")).Max(static place => new Vector2((float)place.Value["position"]![0]!, (float)place.Value["position"]![2]!).Length());

    private static void Show(string name, Vector3 middle, bool isAlone)
    {
        var radius = Farthest(name);
        Shapes.Place(Shapes.Disc(), "#A5DB58", middle, new Vector3(radius * 2.2f, 1, radius * 2.2f), shader: "Unlit");
        foreach (var place in Places(name).Properties())
        {
            var at = new Vector3((float)place.Value["position"]![0]!, 0, (float)place.Value["position"]![2]!);
            if (at == Vector3.Zero)
                continue;
            Shapes.Place(Shapes.Ball(), place.Name.Contains("Door") ? "#F2686B" : place.Name.Contains("Cam") ? "#9FB0C8" : "#FFC83D", middle + at + Vector3.UnitY, new Vector3(isAlone ? 0.6f : 1.8f), shader: "Unlit");
            if (isAlone && !place.Name.Contains("Cam"))
                Label(place.Name[(place.Name.IndexOf('.') + 1)..], middle + at - Vector3.UnitZ * 0.7f, radius * 0.016f);
        }

        if (!isAlone)
            Label(name, middle - Vector3.UnitZ * 62, 7);
    }

    private static void Label(string text, Vector3 place, float height) =>
        Picture.Label(text, place + Vector3.UnitY * 3, height).Transform.Euler = new Vector3(90, 0, 0);
}
