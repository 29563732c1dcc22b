using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using WrenfoldTools.Animators;

namespace Gallery;

/// <summary>Creates simple animals for rigs without a model.</summary>
internal static class ToyAnimal
{
    private static readonly Dictionary<string, (string Fur, string Belly)> Colours = new()
    {
        ["Squirrel"] = ("#D9763A", "#F7DDB8"),
        ["Mole"] = ("#6B5B73", "#B9A8BC"),
        ["Otter"] = ("#8A5F43", "#E3C6A2"),
        ["Bulldog"] = ("#C9A27A", "#F6EBDD"),
        ["Robot"] = ("#7FB7D9", "#E8F4FA"),
        ["Monkey"] = ("#9A6040", "#F0CBA0"),
        ["Stork"] = ("#FFFFFF", "#F3F3F8"),
        ["Bat"] = ("#7A5FA0", "#B7A2D6"),
        ["Cat"] = ("#F0A050", "#FCE4C4"),
        ["Dog"] = ("#B5804E", "#EFD9BD"),
        ["Cow"] = ("#FFFFFF", "#E9D7CF"),
        ["Pig"] = ("#F5A9B8", "#F9C9D2"),
        ["Horse"] = ("#A0673F", "#C58F62"),
        ["Goat"] = ("#D8D2C8", "#F3EFE8"),
        ["Sheep"] = ("#FAF6EC", "#FFFFFF"),
        ["Lizard"] = ("#6CBF5A", "#D6EFA8"),
        ["Gremlin"] = ("#67B38B", "#BFE3CD"),
        ["Toad"] = ("#7FA84A", "#E1E8A8"),
        ["Beetle"] = ("#4A63B8", "#90A6E8"),
        ["Fish"] = ("#5AA9E0", "#F5B94E"),
        ["Blob"] = ("#F28AB2", "#F28AB2"),
        ["Duck"] = ("#FFE070", "#FFF1B8"),
        ["Cockatrice"] = ("#D86A4A", "#F6CF8A"),
    };

    public static SoftFigure Make(Rig rig)
    {
        var animal = new SoftFigure(rig);
        var (fur, belly) = Colours.GetValueOrDefault(rig.Name, ("#B9C4D6", "#E6EBF3"));
        var at = rig.Joints.ToDictionary(static joint => joint.Name, static joint => joint.Rest);
        if (at.ContainsKey("frontL"))
            AddFourLeggedBody(animal, at, animal.Size, fur, belly);
        else if (at.ContainsKey("armL"))
            AddTwoLeggedBody(animal, at, animal.Size, fur, belly);
        else
            AddLeglessBody(animal, at, fur, belly);
        return animal;
    }

    private static void AddFourLeggedBody(SoftFigure animal, Dictionary<string, Vector3> at, float size, string fur, string belly)
    {
        foreach (var end in new[] { "L", "R" })
        {
            foreach (var leg in new[] { "front", "back" })
            {
                animal.Limb(leg + end, $"{leg}Knee{end}", 0.055f * size, 0.045f * size, fur);
                animal.Limb($"{leg}Knee{end}", $"{leg}Foot{end}", 0.045f * size, 0.05f * size, belly);
            }

            animal.Round("ear" + end, at["ear" + end], new Vector3(0.045f, 0.07f, 0.03f) * size, fur);
        }

        animal.Round("hips", at["hips"], new Vector3(0.15f, 0.14f, 0.17f) * size, fur);
        animal.Round("belly", at["belly"], new Vector3(0.155f, 0.145f, 0.17f) * size, belly);
        animal.Round("chest", at["chest"], new Vector3(0.15f, 0.15f, 0.15f) * size, fur);
        animal.Limb("neck", "head", 0.09f * size, 0.09f * size, fur);
        Head(animal, at["head"] + new Vector3(0, 0.08f, 0.04f) * size, 0.16f * size, fur, belly);
        Tail(animal, 0.035f * size, fur);
    }

    private static void AddTwoLeggedBody(SoftFigure animal, Dictionary<string, Vector3> at, float size, string fur, string belly)
    {
        foreach (var end in new[] { "L", "R" })
        {
            animal.Limb("arm" + end, "elbow" + end, 0.055f * size, 0.052f * size, fur);
            animal.Limb("elbow" + end, "hand" + end, 0.052f * size, 0.055f * size, fur);
            animal.Limb("leg" + end, "knee" + end, 0.07f * size, 0.06f * size, fur);
            animal.Limb("knee" + end, "foot" + end, 0.06f * size, 0.055f * size, fur);
            animal.Round("foot" + end, at["foot" + end] + new Vector3(0, -0.015f, 0.03f) * size, new Vector3(0.07f, 0.045f, 0.095f) * size, belly);
            if (at.TryGetValue("ear" + end, out var ear))
                animal.Round("ear" + end, ear, new Vector3(0.07f, 0.08f, 0.04f) * size, fur);
        }

        animal.Round("hips", at["hips"], new Vector3(0.18f, 0.15f, 0.165f) * size, fur);
        animal.Round("belly", at["belly"] + new Vector3(0, 0, 0.02f) * size, new Vector3(0.165f, 0.14f, 0.16f) * size, belly);
        animal.Round("chest", at["chest"], new Vector3(0.17f, 0.13f, 0.15f) * size, fur);
        Head(animal, at["head"] + new Vector3(0, 0.22f, 0) * size, 0.25f * size, fur, belly);
        Tail(animal, 0.06f * size, fur);
    }

    private static void AddLeglessBody(SoftFigure animal, Dictionary<string, Vector3> at, string fur, string belly)
    {
        if (at.ContainsKey("belly"))
        {
            animal.Round("belly", at["belly"], new Vector3(0.24f, 0.19f, 0.23f), fur);
            Head(animal, at["head"], 0.2f, fur, fur);
            return;
        }

        animal.Round("body", at["body"], new Vector3(0.08f, 0.11f, 0.2f), fur);
        Head(animal, at["head"], 0.09f, fur, belly);
        animal.Round("tail1", at["tail1"], new Vector3(0.05f, 0.08f, 0.12f), fur);
        animal.Round("tail2", at["tail2"], new Vector3(0.02f, 0.12f, 0.08f), belly);
        animal.Round("finL", at["finL"], new Vector3(0.06f, 0.015f, 0.04f), belly);
        animal.Round("finR", at["finR"], new Vector3(0.06f, 0.015f, 0.04f), belly);
    }

    private static void Head(SoftFigure animal, Vector3 centre, float radius, string fur, string snout)
    {
        animal.Round("head", centre, new Vector3(radius * 1.05f, radius, radius), fur);
        animal.Round("head", centre + new Vector3(0, -0.28f, 0.88f) * radius, new Vector3(0.42f, 0.3f, 0.34f) * radius, snout);
        animal.Round("head", centre + new Vector3(0, -0.12f, 1.2f) * radius, new Vector3(0.12f, 0.09f, 0.08f) * radius, "#3A2C33");
        foreach (var side in new[] { -1, 1 })
            animal.Round("head", centre + new Vector3(0.42f * side, 0.18f, 0.88f) * radius, new Vector3(0.13f, 0.19f, 0.08f) * radius, "#2B2233");
    }

    private static void Tail(SoftFigure animal, float radius, string fur)
    {
        if (!animal.Has("tail1"))
            return;
        animal.Limb("tail1", "tail2", radius, radius * 1.2f, fur);
        animal.Limb("tail2", "tail3", radius * 1.2f, radius, fur);
    }
}
