using Tech.Flow;

namespace Tech.Engine;

/// <summary>A service that stands for one scene object.</summary>
public abstract class Physical : Service;
