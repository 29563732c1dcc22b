namespace GameEngine;

/// <summary>Hears of the pointer on the collider beside it, whatever interface lies in front.</summary>
public interface IColliderPointer
{
    void OnColliderDown();

    void OnColliderEnter();

    void OnColliderExit();
}
