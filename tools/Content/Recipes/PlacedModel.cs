using System.Numerics;

namespace WrenfoldTools.Content.Recipes;

/// <summary>A model below <c>content/models</c> with its place in an area.</summary>
internal sealed record PlacedModel(string Model, Vector3 Position, float Yaw, float Size)
{
    public string Template => "Models/" + Model;
}
