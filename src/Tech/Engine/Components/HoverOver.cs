using System.Numerics;
using GameEngine;

/// <summary>Scales its object up slightly while the pointer is over its collider. Not used at present.</summary>
public sealed class HoverOver : ScriptComponent, IColliderPointer
{
    private const float HoverScale = 1.2f;

    public void OnColliderDown()
    {
    }

    public void OnColliderEnter() => Transform.LocalScale = new Vector3(HoverScale);

    public void OnColliderExit() => Transform.LocalScale = Vector3.One;
}
