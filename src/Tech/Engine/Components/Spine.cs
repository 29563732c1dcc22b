namespace Tech.Engine;

/// <summary>Holds nothing.</summary>
public class Spine;
