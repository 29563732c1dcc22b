/*
 * Compares generated placement records with fixed coordinates, with each other and with the camera
 * clips, without starting an area. Records shared by several areas are fetched by name through
 * Find, and those of the art class and the firework show are read directly through the two
 * aliases. Nearly all checks end in AssertAt, which allows a small distance between the expected
 * and the recorded position.
 */
using System;
using System.IO;
using System.Linq;
using System.Numerics;
using Client.Areas.Generated;
using Client.EditorWorldData;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tests.Support;
using Xunit;
using Garden = Client.Areas.Generated.Formal_GardenAreaData.Global;
using Show = Client.Areas.Generated.ObservatoryAreaData.FireworkActivity;

namespace Tests.Areas;

/// <summary>Tests of the placements that the games rely on. If one fails, move the scenery instead of changing the expected value.</summary>
public sealed class StagePlacementTests : FlowTestBase
{
    /// <summary>
    /// The largest distance between two positions that still counts as the same place.
    /// </summary>
    private const float Tolerance = 0.001f;

    /// <summary>How far the dot product of two rotations may be from 1. This is a turn by half a degree.</summary>
    private const float RotationTolerance = 0.00001f;

    /// <summary>
    /// The names are put into the generated type names by Find, so each must match its area's class
    /// up to "AreaData".
    /// </summary>
    private static readonly string[] MushroomFields = ["Mushroom_World", "Mushroom_Barn", "Mushroom_Beach", "Mushroom_Cave", "Mushroom_Greenhouse"];
    private static readonly string[] FishingStages = ["FishingHole_World", "FishingHole_Beach", "FishingHole_Cave", "FishingHole_IceLake"];

    /// <summary>
    /// Each row is one record that must lie at the same coordinates in all five areas. Assert.All
    /// goes through every area before it fails, so one run names each area that differs.
    /// </summary>
    [Theory]
    [InlineData("ActivityCamera", 0, 9, 9.3f)]
    [InlineData("WowCamera", 0, 2, 3.5f)]
    [InlineData("MushroomSpots_GardenBedA", 0, 0, -2.5f)]
    [InlineData("MushroomSpots_GardenBedB", 2.7f, 0, 1)]
    [InlineData("MushroomSpots_GardenBedC", -2.7f, 0, 1)]
    [InlineData("Signs_SignPositionA", 0, 0, -2.5f)]
    [InlineData("Signs_SignPositionB", 2.7f, 0, 1)]
    [InlineData("Signs_SignPositionC", -2.7f, 0, 1)]
    [InlineData("Gate", 0, -0.7f, 4.77f)]
    [InlineData("Npc", 0, 0.02f, 2.9f)]
    [InlineData("Player", 0, 0, 0)]
    [InlineData("SquirrelWowPos", 0, 0, -1.4f)]
    public void MushroomFieldsShareOneLayout(string record, float x, float y, float z) =>
        Assert.All(MushroomFields, area => AssertAt(new Vector3(x, y, z), Find(area, "MushroomCollector", record)));

    /// <summary>
    /// The coordinates are compared as recorded, with no offset per area, so moving one stage as a
    /// whole fails here too.
    /// </summary>
    [Theory]
    [InlineData("LeftSpawnPoints_FishSpawn1", -4.5f, -0.6f, -5.3f)]
    [InlineData("LeftSpawnPoints_FishSpawn2", -4.5f, -1.25f, -5.95f)]
    [InlineData("RightSpawnPoints_FishSpawn1", 4.5f, -0.6f, -5.3f)]
    [InlineData("RightSpawnPoints_FishSpawn2", 4.5f, -1.25f, -5.95f)]
    [InlineData("RightSpawnPoints_FishSpawn4", 4.5f, -2.36f, -5.5f)]
    [InlineData("Bait", 1, -0.25f, -5.1f)]
    [InlineData("NPCSpot", 0.031f, 0.152f, -4.147f)]
    [InlineData("Pelicans_Pelican1", -1.15f, 0.17f, -4.3f)]
    public void FishingStagesShareOneLayout(string record, float x, float y, float z) =>
        Assert.All(FishingStages, area => AssertAt(new Vector3(x, y, z), Find(area, "FishingActivity", record)));

    [Fact]
    public void ArtClassPlacesTheStorkOnTheChestAndThePaintersInACircle()
    {
        AssertAt(Garden.ArtChestLocation.Position, Garden.StorkHotspot);
        AssertAt(Garden.ArtChestLocation.Position, Garden.StorkHotspot_Npc);
        AssertAt(Garden.StorkHotspot_Camera.Position, Garden.DrawingActivity_InitialCam);
        var centre = Garden.DrawingActivity_CircleCentre.Position;
        // The painters need not stand on an exact circle: a ring from 2.8 to 3.3 around the centre
        // is enough. Height counts in the distance as well.
        Assert.All(Garden.DrawingActivity_DrawingPositions.Objects!, painter => Assert.InRange(Vector3.Distance(painter.Position, centre), 2.8f, 3.3f));
    }

    /// <summary>Otherwise the camera would jump at the start or the end of a flight.</summary>
    [Fact]
    public void ArtClassFlightsConnectTheShotsOfTheClass()
    {
        var clips = JObject.Parse(File.ReadAllText(ProjectFolder.PathOf("content/animation/clips/Camera.json")));
        AssertFlight("ArtClassIntro", Garden.DrawingActivity_InitialCam, Garden.DrawingActivity_DrawingActivityCamera);
        // The second flight goes the opposite way, from the drawing camera back to the initial
        // one, so both clips depend on the same two records.
        AssertFlight("ArtClassWow", Garden.DrawingActivity_DrawingActivityCamera, Garden.DrawingActivity_InitialCam);

        // Only the first and the last key are compared; the keys between them may take any path.
        void AssertFlight(string name, RuntimeObject from, RuntimeObject to)
        {
            var positions = KeysOf(name, "position");
            AssertAt(positions[0], from);
            AssertAt(positions[^1], to);
            var rotations = KeysOf(name, "rotation");
            AssertTurned(rotations[0], from);
            AssertTurned(rotations[^1], to);
        }

        // A key is an array whose element 1 holds the three coordinates: [0, [1, 2, 3]] becomes
        // the vector (1, 2, 3). Element 0 is not read.
        Vector3[] KeysOf(string name, string property) =>
            [.. clips[name]!["tracks"]![""]![property]!.Select(static key => new Vector3((float)key[1]![0]!, (float)key[1]![1]!, (float)key[1]![2]!))];

        // A quaternion and its negative are the same rotation, so the sign of the dot product is
        // dropped. The product is the cosine of half the angle between them: half a degree gives
        // cos 0.25°, about 0.99999.
        static void AssertTurned(Vector3 angles, RuntimeObject shot) =>
            Assert.Equal(1, MathF.Abs(Quaternion.Dot(Rotations.FromEuler(angles), shot.Rotation)), RotationTolerance);
    }

    [Fact]
    public void FireworkShowPlacesRocketsAndSpectatorsInRows()
    {
        var rockets = Show.FireworkRockets.Objects!;
        AssertIsRow(rockets);
        // Measuring one gap is enough, because the row check has already tied all other gaps to
        // this one.
        Assert.Equal(0.85f, Vector3.Distance(rockets[0].Position, rockets[1].Position), Tolerance);
        AssertIsRow(Show.Crowd.Objects!);
    }

    /// <summary>
    /// The plus sign marks a nested class, so ("Mushroom_Barn", "MushroomCollector", "Gate") reads
    /// the static field Gate of Mushroom_BarnAreaData.MushroomCollector. A misspelt name ends in a
    /// null reference exception and not in a failed comparison.
    /// </summary>
    private static RuntimeObject Find(string area, string group, string record) =>
        (RuntimeObject)typeof(WorldAreaData).Assembly.GetType($"Client.Areas.Generated.{area}AreaData+{group}")!.GetField(record)!.GetValue(null)!;

    /// <summary>Checks that records stand on a straight line at equal distances, and face the same way.</summary>
    private static void AssertIsRow(RuntimeObject[] records)
    {
        // The first gap sets the measure for the rest, so at least two records are needed.
        var step = records[1].Position - records[0].Position;
        for (var i = 1; i < records.Length; i++)
            AssertAt(records[i - 1].Position + step, records[i]);
        // Rotations are compared exactly here, without a tolerance.
        Assert.Single(records.Select(static record => record.Rotation).Distinct());
    }

    private static void AssertAt(Vector3 expected, RuntimeObject record) => Assert.InRange(Vector3.Distance(expected, record.Position), 0, Tolerance);
}
