namespace GameEngine;

/// <summary>Receives pointer events for the collider on its object, ignoring any UI in front of it.</summary>
public interface IColliderPointer
{
    void OnColliderDown();

    void OnColliderEnter();

    void OnColliderExit();
}
