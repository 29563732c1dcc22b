///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.IconDocument.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

using System;
using System.Collections.Generic;
using System.ComponentModel;
using Newtonsoft.Json;
using Tech.Localisation;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Translatables;

namespace Velmont.Curriculum.Data.Documents;

[SerializationName("Icon")]
[Description("Used for referencing assets in a client app to represent a visual icon which can be displayed to the end user")]
public partial class IconDocument : CurriculumDocument<IconDocument>
{
	/// <summary>
	/// Optional: it is null until set, and ToString below accepts that.
	/// </summary>
	[Description("An internal description of the icon, it shouldn't ever be displayed to the end user")]
	public string? Description { get; set; }
	
	/// <summary>
	/// Adds the description to the base class's form. Name "Star", description "gold" and id "i1"
	/// give "Star: gold (i1)"; a null description leaves nothing between the colon and the bracket
	/// but spaces.
	/// </summary>
	public override string? ToString() => $"{Name}: {Description} ({ID})";
}
