namespace Tech.Flow;

/// <summary>An object that <see cref="RealTime"/> updates. Not used at present.</summary>
public interface IRealTime
{
    /// <param name="dt">The time since the last update, in seconds.</param>
    void Update(float dt);
}
