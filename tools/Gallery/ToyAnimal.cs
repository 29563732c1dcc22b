/*
 * Dresses a bare rig in round shapes and limbs, so that animal animations can be seen without a
 * model. Make chooses one of three bodies by the joints that the rig has, and the body methods
 * attach shapes to joints by name, placed from the joints' rest positions. Head is shared by all
 * three bodies, and Tail by the two with legs and hips. Those two scale with the animal's size,
 * while the monster has fixed measures.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using WrenfoldTools.Animators;

namespace Gallery;

/// <summary>Creates simple animals for rigs without a model.</summary>
internal static class ToyAnimal
{
    private const string Fur = "#B9C4D6";
    private const string Belly = "#E6EBF3";

    public static SoftFigure Make(Rig rig)
    {
        var animal = new SoftFigure(rig);
        // Joint names must be unique within the rig, or this throws.
        var at = rig.Joints.ToDictionary(static joint => joint.Name, static joint => joint.Rest);
        // The order of the tests matters: the four-legged body uses hips as well, so it has to be
        // recognised by its front leg first.
        if (at.ContainsKey("frontL"))
            AddFourLeggedBody(animal, at);
        else if (at.ContainsKey("hips"))
            AddTwoLeggedBody(animal, at);
        else
            AddMonsterBody(animal, at);
        return animal;
    }

    /// <summary>
    /// Apart from the tail, every joint read here must exist in the rig; a missing one throws at
    /// the lookup.
    /// </summary>
    private static void AddFourLeggedBody(SoftFigure animal, Dictionary<string, Vector3> at)
    {
        var size = animal.Size;
        foreach (var end in new[] { "L", "R" })
        {
            foreach (var leg in new[] { "front", "back" })
            {
                // The upper part ends with the radius at which the lower one begins (0.045), so
                // the knee has no step.
                animal.Limb(leg + end, $"{leg}Knee{end}", 0.055f * size, 0.045f * size, Fur);
                animal.Limb($"{leg}Knee{end}", $"{leg}Foot{end}", 0.045f * size, 0.05f * size, Belly);
            }

            animal.Round("ear" + end, at["ear" + end], new Vector3(0.045f, 0.07f, 0.03f) * size, Fur);
        }

        animal.Round("hips", at["hips"], new Vector3(0.15f, 0.14f, 0.17f) * size, Fur);
        animal.Round("belly", at["belly"], new Vector3(0.155f, 0.145f, 0.17f) * size, Belly);
        animal.Round("chest", at["chest"], new Vector3(0.15f, 0.15f, 0.15f) * size, Fur);
        animal.Limb("neck", "head", 0.09f * size, 0.09f * size, Fur);
        // The head's centre lies above and in front of its joint, as +Z is the direction in which
        // the animal looks.
        Head(animal, at["head"] + new Vector3(0, 0.08f, 0.04f) * size, 0.16f * size);
        Tail(animal, 0.035f * size);
    }

    private static void AddTwoLeggedBody(SoftFigure animal, Dictionary<string, Vector3> at)
    {
        var size = animal.Size;
        foreach (var end in new[] { "L", "R" })
        {
            animal.Limb("arm" + end, "elbow" + end, 0.055f * size, 0.052f * size, Fur);
            animal.Limb("elbow" + end, "hand" + end, 0.052f * size, 0.055f * size, Fur);
            animal.Limb("leg" + end, "knee" + end, 0.07f * size, 0.06f * size, Fur);
            animal.Limb("knee" + end, "foot" + end, 0.06f * size, 0.055f * size, Fur);
            animal.Round("foot" + end, at["foot" + end] + new Vector3(0, -0.015f, 0.03f) * size, new Vector3(0.07f, 0.045f, 0.095f) * size, Belly);
            // Ears are optional here, unlike in the other two bodies.
            if (at.TryGetValue("ear" + end, out var ear))
                animal.Round("ear" + end, ear, new Vector3(0.07f, 0.08f, 0.04f) * size, Fur);
        }

        animal.Round("hips", at["hips"], new Vector3(0.18f, 0.15f, 0.165f) * size, Fur);
        animal.Round("belly", at["belly"] + new Vector3(0, 0, 0.02f) * size, new Vector3(0.165f, 0.14f, 0.16f) * size, Belly);
        animal.Round("chest", at["chest"], new Vector3(0.17f, 0.13f, 0.15f) * size, Fur);
        Head(animal, at["head"] + new Vector3(0, 0.22f, 0) * size, 0.25f * size);
        Tail(animal, 0.06f * size);
    }

    private static void AddMonsterBody(SoftFigure animal, Dictionary<string, Vector3> at)
    {
        foreach (var end in new[] { "L", "R" })
        {
            // The centre is as far below the joint as the shape's vertical radius, so the leg
            // hangs with its top exactly at the joint. The arm, with 0.18, reaches 0.04 above its
            // own.
            animal.Round("leg" + end, at["leg" + end] - new Vector3(0, 0.14f, 0), new Vector3(0.1f, 0.14f, 0.12f), Belly);
            animal.Round("arm" + end, at["arm" + end] - new Vector3(0, 0.14f, 0), new Vector3(0.08f, 0.18f, 0.08f), Fur);
            animal.Round("ear" + end, at["ear" + end], new Vector3(0.07f, 0.12f, 0.05f), Fur);
        }

        // A single shape stands for the whole trunk, centred a little above the middle between the
        // body and head joints.
        animal.Round("body", (at["body"] + at["head"]) / 2 + new Vector3(0, 0.1f, 0), new Vector3(0.33f, 0.32f, 0.28f), Fur);
        Head(animal, at["head"] + new Vector3(0, 0.25f, 0), 0.28f);
    }

    /// <summary>
    /// Adds skull, snout, nose and eyes, all bound to the head joint so that they turn together.
    /// Offsets and sizes are multiples of the radius, so the face keeps its proportions: with a
    /// radius of 0.25, the snout's centre is 0.22 in front. The nose reaches 1.28 radii forwards
    /// and the snout 1.22, so the nose stays visible.
    /// </summary>
    private static void Head(SoftFigure animal, Vector3 centre, float radius)
    {
        animal.Round("head", centre, new Vector3(radius * 1.05f, radius, radius), Fur);
        animal.Round("head", centre + new Vector3(0, -0.28f, 0.88f) * radius, new Vector3(0.42f, 0.3f, 0.34f) * radius, Belly);
        animal.Round("head", centre + new Vector3(0, -0.12f, 1.2f) * radius, new Vector3(0.12f, 0.09f, 0.08f) * radius, "#3A2C33");
        foreach (var side in new[] { -1, 1 })
            animal.Round("head", centre + new Vector3(0.42f * side, 0.18f, 0.88f) * radius, new Vector3(0.13f, 0.19f, 0.08f) * radius, "#2B2233");
    }

    /// <summary>
    /// Does nothing for a rig without a tail. Only the first joint is tested, so a rig that has it
    /// needs tail2 and tail3 too. The tail is thickest at its middle joint: 0.06, 0.072 and 0.06
    /// for a two-legged animal of size 1.
    /// </summary>
    private static void Tail(SoftFigure animal, float radius)
    {
        if (!animal.Has("tail1"))
            return;
        animal.Limb("tail1", "tail2", radius, radius * 1.2f, Fur);
        animal.Limb("tail2", "tail3", radius * 1.2f, radius, Fur);
    }
}
