using System.Numerics;

namespace WrenfoldTools.Content.Recipes;

/// <summary>What stands in the middle of a set of records.</summary>
/// <param name="Front">The direction from which one comes to it.</param>
/// <param name="Model">Below <c>content/models</c>; null where a card will do, or nothing.</param>
/// <param name="Reach">From its middle to where free ground begins in front of it.</param>
internal sealed record AreaObject(Vector3 Place, Vector3 Front, string? Model, float Size, float Reach)
{
    public AreaWishes.SetWish? Wish { get; init; }

    /// <summary>Of the model, which has its front at its back.</summary>
    public float Yaw => Wish?.Facing ?? AreaPlan.YawOf(-Front);
}
