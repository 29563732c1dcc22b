using System.Collections.Generic;
using Client.EditorWorldData;
using Tech.Engine;

namespace Client.Activities.Songs.Shows;

/// <summary>The position, animations and instruments of one musician of the band.</summary>
/// <param name="PropAndBoneList">The instruments, each with the path of its bone below the musician.</param>
public sealed record BandRole(RuntimeObject Position, Animation PlayingAnim, Animation OutroAnim, List<(Physical Prop, string Bone)> PropAndBoneList);
