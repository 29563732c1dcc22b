using System.Numerics;

namespace WrenfoldTools.Content.Recipes;

/// <summary>A copy of a model in an area, with its transform.</summary>
/// <param name="Model">The path of the model below <c>content/models</c>.</param>
internal sealed record PlacedModel(string Model, Vector3 Position, float Yaw, float Size)
{
    public string Template => "Models/" + Model;
}
