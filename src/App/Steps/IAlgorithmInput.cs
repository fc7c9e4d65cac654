namespace Merovane.App;

/// <summary>What an algorithm starts from; each topic has its own kind.</summary>
public interface IAlgorithmInput;
