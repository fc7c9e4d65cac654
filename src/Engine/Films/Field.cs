namespace Merovane.Engine;

/// <summary>Leads to a field of a thing, to read it, write it and put its old value back: <c>static at =&gt; ref at.color</c>.</summary>
public delegate ref T Field<in TOwner, T>(TOwner owner);
